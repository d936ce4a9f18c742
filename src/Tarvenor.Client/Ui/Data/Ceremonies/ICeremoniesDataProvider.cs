using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Ceremonies;

/// The ceremonies that the sanctuary offers. Only one can be held at a time. An unknown one answers 0, an empty text or `Invalid`.
public interface ICeremoniesDataProvider
{
    /// How many could be held.
    int GetOpenCount();
    List<long> GetIds();
    /// The worship that it brings.
    int GetAmount(long id);
    /// 0..1 while it is held, -1 while it is not.
    float GetProgress(long id);
    /// Below 0 if it is over and the server has not said so yet.
    int GetRemainingSecs(long id);
    int GetDurationSecs(long id);
    /// On the server's clock.
    long GetFinishedTime(long id);
    UiCeremonyState GetStatus(long id);
    /// What keeps the player from holding it.
    UiCeremonyRestriction GetRestriction(long id);
    /// -1 if none is held.
    long GetCeremonyInProgress();
    /// 0 for common ones, -1 for unknown ones.
    int GetQuality(long ceremonyId);
    /// -1 if none waits for the player.
    long GetCeremonyClaimable();
    /// When others are offered.
    long GetExpirationTime();
    string GetLocaKey(long ceremonyId);
    /// A ceremony that ends within so many seconds can be ended at once.
    int GetFreeSpeedUpTime(OptionalOut<UiModifierSource>? boostSource = null);
}
