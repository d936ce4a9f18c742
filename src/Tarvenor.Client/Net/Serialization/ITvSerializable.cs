namespace Tarvenor.Net.Serialization;

/// Prebuilt data with a single method for reading and writing. The order of its calls defines the file format.
public interface ITvSerializable
{
    void Serialize(SerializerBase serializer, ushort version);
}
