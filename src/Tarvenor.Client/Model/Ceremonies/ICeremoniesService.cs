using Tarvenor.Net;

namespace Tarvenor.Model.Ceremonies;

/// <summary>Holds ceremonies and claims their worship.</summary>
public interface ICeremoniesService : IService
{
    /// <param name="ankhs">Above 0, the ceremony ends at once for this price.</param>
    Promise Start(long id, int ankhs);
    Promise Cancel(long id);
    /// <param name="source">The screen that claims it.</param>
    Promise Claim(long id, string source);
    Promise Generate(long id, bool forceCleanup, int ankhs);
    /// <summary>Asks for a new set of ceremonies.</summary>
    Promise Refresh(int ankhs) => Generate(0, forceCleanup: true, ankhs);
}
