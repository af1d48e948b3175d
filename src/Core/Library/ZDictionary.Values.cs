/*
 * Shows a dictionary's values as a live view that holds no copy, only a reference to its map.
 * Enumeration starts through BeginWalk, so that a later removal makes it fail, and both CopyTo
 * methods ask CheckCopy first.
 */
using System.Collections;

namespace Core;

public sealed partial class ZDictionary<TKey, TValue>
{
    /// <summary>The values, read-only. They cannot be copied into an array when the dictionary owns them.</summary>
    public sealed class ValueCollection : ICollection<TValue>, IReadOnlyCollection<TValue>, ICollection
    {
        private readonly ZDictionary<TKey, TValue> map;

        internal ValueCollection(ZDictionary<TKey, TValue> map) => this.map = map;

        public int Count => map.Count;

        public bool IsReadOnly => true;

        bool ICollection.IsSynchronized => false;

        object ICollection.SyncRoot => map.pairs;

        /// <summary>
        /// Looked up on each use and not stored, because Rent may replace pairs when another
        /// comparer is wanted, while this view stays with its map.
        /// </summary>
        private ICollection<TValue> All => map.pairs.Values;

        public bool Contains(TValue value) => map.ContainsValue(value);

        public void CopyTo(TValue[] array, int index)
        {
            map.CheckCopy();
            All.CopyTo(array, index);
        }

        void ICollection.CopyTo(Array array, int index)
        {
            map.CheckCopy();
            ((ICollection)All).CopyTo(array, index);
        }

        // These throw, because the collection is read-only.
        void ICollection<TValue>.Add(TValue value) => All.Add(value);

        bool ICollection<TValue>.Remove(TValue value) => All.Remove(value);

        void ICollection<TValue>.Clear() => All.Clear();

        /// <summary>
        /// Returns the base library's struct, so a foreach over this class allocates no enumerator;
        /// the interface versions below box it.
        /// </summary>
        public Dictionary<TKey, TValue>.ValueCollection.Enumerator GetEnumerator() => map.BeginWalk().Values.GetEnumerator();

        IEnumerator<TValue> IEnumerable<TValue>.GetEnumerator() => GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }
}
