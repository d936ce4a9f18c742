namespace Tarvenor.Net.Serialization;

/// <summary>Prebuilt data with a single method for reading and writing. The order of its calls defines the file format.</summary>
public interface ITvSerializable
{
    void Serialize(SerializerBase serializer, ushort version);
}
