namespace Data;

/// <summary>A table whose keys consist of two numbers, such as an item and its level. Rows with the same first number are a group.</summary>
public abstract class PairConfigTable<TRow, TTable>(Func<TRow, (int First, int Second)> keyOf)
    : ConfigTable<TRow, TTable>(row => PairKey(keyOf(row)))
    where TRow : class
    where TTable : class, new()
{
    public TRow? Get(int first, int second) => Get(PairKey((first, second)));

    /// <summary>Returns the row of a group whose second number is 1: that of the first level, for example.</summary>
    public TRow? GetFirst(int group) => Get(group, 1);
}
