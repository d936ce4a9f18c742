namespace Tarvenor.Net.Serialization;

/// Baked data whose one method both reads and writes it. The order of the calls is the file format.
public interface ITvSerializable
{
    void Serialize(SerializerBase serializer, ushort version);
}
