namespace Tarvenor.Proto.Generator.Types;

/// <summary>The type of a field. The methods of reader and writer have the same names.</summary>
enum FieldKind { Int32, Int64, UInt32, UInt64, Bool, Float, Double, String, Bytes, Enum, Message }
