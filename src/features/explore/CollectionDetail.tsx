import { Container, QueryView, Toolbar } from '@/components';
import { useCollection } from '@/content/explore';
import { useParams, useScreenNavigation } from '@/navigation/routes';

import { CollectionItemList } from './CollectionItemList';

/** All items of a collection, of which Today shows the first. */
export function CollectionDetail() {
  const { collectionId = '' } = useParams<'CollectionDetail'>();
  const { goBack } = useScreenNavigation();
  const collection = useCollection(collectionId);
  const source = `collection_detail_${collectionId}`;
  return (
    <Container fill>
      <Toolbar title={collection.data?.title} back={goBack} />
      <QueryView {...collection} source="collection_detail">
        {({ items }) => <CollectionItemList footer data={items} source={source} />}
      </QueryView>
    </Container>
  );
}
