namespace Tarvenor.Proto;

/// <summary>The wire type of a field, which is stored in the lowest three bits of its key.</summary>
enum WireType
{
    Varint = 0,
    Fixed64 = 1,
    Length = 2,
    GroupStart = 3,
    GroupEnd = 4,
    Fixed32 = 5,
}
