/** In the order in which the picker shows them. */
export const reactionEmoji = `
  😂 😍 ☺️ 😢 🙄 🌹 🌸 ❤️ 🙏 🥰 🙌 💋 🍆 💩 😱 😤
  🤯 😿 🤝 🙊 🔥 🍕 🎻 🏩 🔮 🧼 🎉 🎁 🎀 🛎 ⏰ 🌶
  🍑 🍌 🌟 💑 😏 😎 🤓 😮 😗 😳 🤭 😰 🤷‍♀️ 🤷‍♂️ ✈️ 💸
  🦠 🍿 🤗 😘 🙈 👍 🤞 🥳 😉 🍻 😇 👌 🤔 🍒 ⚖️
`
  .trim()
  .split(/\s+/);
