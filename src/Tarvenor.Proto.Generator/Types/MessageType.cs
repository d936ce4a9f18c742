namespace Tarvenor.Proto.Generator.Types;

/// <summary>The data from which the code of a message is generated.</summary>
sealed record MessageType(string Source, string Namespace, string Name, string WireName, string Comment, Sequence<Field> Fields);

/// <summary>The data from which the code of an enum is generated.</summary>
sealed record EnumType(string Source, string Namespace, string Name, string Comment, Sequence<Files.ProtoEnumValue> Values);
