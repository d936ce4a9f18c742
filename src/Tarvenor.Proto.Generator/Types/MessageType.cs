namespace Tarvenor.Proto.Generator.Types;

/// Everything that the code of a message is made of.
sealed record MessageType(string Source, string Namespace, string Name, string WireName, string Comment, Sequence<Field> Fields);

/// The same for an enum.
sealed record EnumType(string Source, string Namespace, string Name, string Comment, Sequence<Files.ProtoEnumValue> Values);
