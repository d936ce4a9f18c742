namespace Tarvenor.Ui.Data.Troops;

/// How far the training of troops and the building of fortifications are.
public interface ITroopProgressProvider
{
    /// 0..1, or -1 if none of the kind are in training.
    float GetProgress(UiTroopId troopType);
    /// -1 if none of the kind are in training.
    float GetRemainingSeconds(UiTroopId troopType);
    bool IsProducing(UiTroopId troopType);
    int GetProducedAmount(UiTroopId troopType);
    /// On the server's clock.
    long GetFinishedTime(UiTroopId troopType);
    UiTroopId GetProducedTroopType();
    UiTroopId GetProducedFortificationType();
}
