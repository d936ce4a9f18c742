using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Ceremonies;

/// <summary>The ceremonies that the sanctuary offers. Only one can be held at a time. An unknown one answers 0, an empty text or `Invalid`.</summary>
public interface ICeremoniesDataProvider
{
    /// <summary>How many could be held.</summary>
    int GetOpenCount();
    List<long> GetIds();
    /// <summary>The worship that it brings.</summary>
    int GetAmount(long id);
    /// <summary>0..1 while it is held, -1 while it is not.</summary>
    float GetProgress(long id);
    /// <summary>Below 0 if it is over and the server has not said so yet.</summary>
    int GetRemainingSecs(long id);
    int GetDurationSecs(long id);
    /// <summary>On the server's clock.</summary>
    long GetFinishedTime(long id);
    UiCeremonyState GetStatus(long id);
    /// <summary>What keeps the player from holding it.</summary>
    UiCeremonyRestriction GetRestriction(long id);
    /// <summary>-1 if none is held.</summary>
    long GetCeremonyInProgress();
    /// <summary>0 for common ones, -1 for unknown ones.</summary>
    int GetQuality(long ceremonyId);
    /// <summary>-1 if none waits for the player.</summary>
    long GetCeremonyClaimable();
    /// <summary>When others are offered.</summary>
    long GetExpirationTime();
    string GetLocaKey(long ceremonyId);
    /// <summary>A ceremony that ends within so many seconds can be ended at once.</summary>
    int GetFreeSpeedUpTime(OptionalOut<UiModifierSource>? boostSource = null);
}
