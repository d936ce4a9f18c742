namespace Tarvenor.Core;

/// <summary>The members of enumerations as text and as numbers. Many of their names are keys of texts, of settings, or words of the server.
/// Members stand in the order of their numbers, negative ones last.</summary>
public sealed class EnumValuesCache : Singleton<EnumValuesCache>
{
    readonly Dictionary<Type, object> m_tables = new(4);

    public IReadOnlyList<int> GetEnumInts<T>() where T : struct, Enum => Table<T>().Ints;
    public IReadOnlyList<string> GetEnumStrings<T>() where T : struct, Enum => Table<T>().Names;
    public IReadOnlyList<T> GetEnums<T>() where T : struct, Enum => Table<T>().Values;

    public string GetStringValue<T>(int value) where T : struct, Enum =>
        Table<T>().NameOf.TryGetValue(value, out string? name)
            ? name : throw new ArgumentException($"EnumValuesCache.GetEnumStringValue: Invalid parameter passed ('{value}')!");

    public int String2Enum<T>(string name) where T : struct, Enum =>
        Table<T>().IntOf.TryGetValue(name, out int value)
            ? value : throw new ArgumentException($"EnumValuesCache.String2Enum: Invalid parameter passed ('{name}')!");

    /// <summary>Tells whether the text may be parsed.</summary>
    public bool Contains<T>(string name) where T : struct, Enum => Table<T>().IntOf.ContainsKey(name);

    Members<T> Table<T>() where T : struct, Enum
    {
        if (m_tables.TryGetValue(typeof(T), out object? table)) return (Members<T>)table;
        var made = new Members<T>();
        m_tables[typeof(T)] = made;
        return made;
    }

    /// <summary>One enumeration from all sides.</summary>
    sealed class Members<T> where T : struct, Enum
    {
        public readonly T[] Values = Enum.GetValues<T>();
        public readonly string[] Names = Enum.GetNames<T>();
        public readonly int[] Ints;
        public readonly Dictionary<int, string> NameOf;
        public readonly Dictionary<string, int> IntOf;

        public Members()
        {
            Ints = Array.ConvertAll(Values, EnumInt32ToInt.Convert);
            IntOf = Names.Zip(Ints).ToDictionary(pair => pair.First, pair => pair.Second);
            NameOf = Names.Zip(Ints).ToDictionary(pair => pair.Second, pair => pair.First);
        }
    }
}
