namespace Tarvenor.Services.Logging;

/// The members of this enumeration are tags of the log. Each is named Category_Tag, and is heard only if the settings list it.
[AttributeUsage(AttributeTargets.Enum)]
public sealed class LoggerTagAttribute : Attribute;
