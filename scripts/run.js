// The entry point of every npm command. It must be able to print its messages on any version of Node, with
// nothing installed yet, so it only uses what old versions understand.
/* eslint-disable no-var */
'use strict';

var NEEDED = [20, 19];
var version = process.versions.node.split('.').map(Number);

if (version[0] < NEEDED[0] || (version[0] === NEEDED[0] && version[1] < NEEDED[1])) {
  console.error(
    'Node ' +
      process.versions.node +
      ' is too old. Install Node ' +
      NEEDED.join('.') +
      ' or later: https://nodejs.org',
  );
  process.exit(1);
}

process.chdir(require('path').dirname(require.resolve('../package.json')));
// Some machines set NODE_ENV to `production`. Then npm would leave out the tools that run and test the app.
delete process.env.NODE_ENV;
require('./install').installMissing();
require('tsx/cjs');
require('./' + process.argv[2] + '.ts');
