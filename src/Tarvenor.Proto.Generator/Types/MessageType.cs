namespace Tarvenor.Proto.Generator.Types;

/// The data from which the code of a message is generated.
sealed record MessageType(string Source, string Namespace, string Name, string WireName, string Comment, Sequence<Field> Fields);

/// The data from which the code of an enum is generated.
sealed record EnumType(string Source, string Namespace, string Name, string Comment, Sequence<Files.ProtoEnumValue> Values);
