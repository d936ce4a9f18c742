namespace Tarvenor.Services.Logging;

/// <summary>Marks an enumeration whose members are log tags. They are named Category_Tag, and are logged only if the settings list them.</summary>
[AttributeUsage(AttributeTargets.Enum)]
public sealed class LoggerTagAttribute : Attribute;
