namespace Tarvenor.Ui.Data.Items;

/// <summary>Ranks values by their place in a list. What is not in it ranks with the first.</summary>
sealed class SortOrder<T>(params T[] values) where T : struct, Enum
{
    readonly Dictionary<T, int> m_places = values.Index().ToDictionary(entry => entry.Item, entry => entry.Index);

    public int Of(T value) => m_places.GetValueOrDefault(value);
}
