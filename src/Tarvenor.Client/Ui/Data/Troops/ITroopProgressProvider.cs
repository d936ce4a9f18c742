namespace Tarvenor.Ui.Data.Troops;

/// <summary>How far the training of troops and the building of fortifications are.</summary>
public interface ITroopProgressProvider
{
    /// <summary>0..1, or -1 if none of the kind are in training.</summary>
    float GetProgress(UiTroopId troopType);
    /// <summary>-1 if none of the kind are in training.</summary>
    float GetRemainingSeconds(UiTroopId troopType);
    bool IsProducing(UiTroopId troopType);
    int GetProducedAmount(UiTroopId troopType);
    /// <summary>On the server's clock.</summary>
    long GetFinishedTime(UiTroopId troopType);
    UiTroopId GetProducedTroopType();
    UiTroopId GetProducedFortificationType();
}
