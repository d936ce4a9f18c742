namespace Tarvenor.Proto;

/// The lowest three bits of a field's key: how its value is written.
enum WireType
{
    Varint = 0,
    Fixed64 = 1,
    Length = 2,
    GroupStart = 3,
    GroupEnd = 4,
    Fixed32 = 5,
}
