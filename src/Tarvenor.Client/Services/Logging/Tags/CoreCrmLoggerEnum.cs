namespace Tarvenor.Services.Logging.Tags;

/// <summary>The log tag of the service that fetches campaigns.</summary>
[LoggerTag]
public enum CoreCrmLoggerEnum
{
    Crm_Service = 0,
}
