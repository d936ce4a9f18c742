namespace Tarvenor.Services.Logging.Tags;

/// The log tag of the service that fetches campaigns.
[LoggerTag]
public enum CoreCrmLoggerEnum
{
    Crm_Service = 0,
}
