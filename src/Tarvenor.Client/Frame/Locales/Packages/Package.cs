using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace poSerializer;

/// <summary>The texts of one language in one file. All numbers are little-endian.
/// Layout: version (byte), number of texts, the hash and the offset in the data block for each text, the length of the block, the block.
/// For each text, the block contains: developer text (byte), number of forms, and each form as UTF-8 after its length (7-bit encoded).
/// Texts are decoded on first use.</summary>
public sealed class Package
{
    const byte PACKAGE_VERSION = 1;
    static readonly Encoding PACKAGE_ENCODING = new UTF8Encoding(encoderShouldEmitUTF8Identifier: false);

    Dictionary<int, uint> m_localizationKeyHashMapping = [];
    Dictionary<int, Localization>? m_localizationCache;
    MemoryStream m_stream = new();
    BinaryReader m_reader = new(Stream.Null);

    public void Read(Stream stream, bool useLocalizationCache)
    {
        m_localizationCache = useLocalizationCache ? [] : null;
        stream.Position = 0;
        using var reader = new BinaryReader(stream, PACKAGE_ENCODING, leaveOpen: true);
        byte version = reader.ReadByte();
        if (version != PACKAGE_VERSION) throw new InvalidDataException($"Package.Read: Invalid Stream Version '{version}', expected '{PACKAGE_VERSION}'!");

        int count = reader.ReadInt32();
        var places = new Dictionary<int, uint>(count);
        for (int i = 0; i < count; i++) places.Add(reader.ReadInt32(), reader.ReadUInt32());
        m_localizationKeyHashMapping = places;
        m_stream = new(reader.ReadBytes(reader.ReadInt32()), writable: false);
        m_reader = new(m_stream, PACKAGE_ENCODING);
    }

    public bool GetData(int keyHash, [NotNullWhen(true)] out Localization? data)
    {
        data = null;
        if (m_localizationCache?.TryGetValue(keyHash, out data) == true) return true;
        if (!m_localizationKeyHashMapping.TryGetValue(keyHash, out uint place)) return false;
        m_stream.Position = place;
        bool isDevText = m_reader.ReadByte() != 0;
        string[] values = new string[m_reader.ReadInt32()];
        for (int i = 0; i < values.Length; i++) values[i] = m_reader.ReadString();
        data = new(values) { IsDevText = isDevText };
        m_localizationCache?.Add(keyHash, data);
        return true;
    }

    public void ClearLocalizationCache() => m_localizationCache?.Clear();

    public static void Write(Stream stream, IReadOnlyDictionary<Key, Localization> texts)
    {
        stream.Position = 0;
        using var writer = new BinaryWriter(stream, PACKAGE_ENCODING, leaveOpen: true);
        using var block = new MemoryStream();
        using var blockWriter = new BinaryWriter(block, PACKAGE_ENCODING);
        writer.Write(PACKAGE_VERSION);
        writer.Write(texts.Count);
        foreach (var (key, text) in texts)
        {
            writer.Write(Key.Hash(key.Id));
            writer.Write((uint)block.Length);
            blockWriter.Write(text.IsDevText);
            blockWriter.Write(text.Values.Length);
            foreach (string? value in text.Values) blockWriter.Write(value ?? "");
            blockWriter.Flush();
        }
        writer.Write((int)block.Length);
        writer.Write(block.GetBuffer(), 0, (int)block.Length);
    }
}
