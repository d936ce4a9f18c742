/*
 * Numbers the tags that `LoggerToCoreLoggerMapping` reaches by casting a bit index, so values must
 * follow `Logger.FilterGroup`: `City` is 8, hence 3.
 */
namespace Tarvenor.Services.Logging.Tags;

/// <summary>The log tags of the game itself.</summary>
[LoggerTag]
public enum CoreLoggerTvTags
{
    Tarvenor_General = 0,
    Tarvenor_Bootstrap = 1,
    Tarvenor_CommunicationLayer = 2,
    Tarvenor_City = 3,
    Tarvenor_WorldMap = 4,
    Tarvenor_Tutorial = 5,
    Tarvenor_Tracking = 6,
    Tarvenor_PaymentCore = 7,
    Tarvenor_PaymentDetailed = 8,
    Tarvenor_Chat = 9,
    Tarvenor_Camera = 10,
}
