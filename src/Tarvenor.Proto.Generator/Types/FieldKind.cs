namespace Tarvenor.Proto.Generator.Types;

/// What a field holds. The numbers and the text have their names in the methods of the reader and the writer.
enum FieldKind { Int32, Int64, UInt32, UInt64, Bool, Float, Double, String, Bytes, Enum, Message }
