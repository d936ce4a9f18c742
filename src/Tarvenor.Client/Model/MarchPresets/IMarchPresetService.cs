namespace Tarvenor.Model.MarchPresets;

/// <summary>Keeps armies that are sent again and again. What it changes arrives through the model.</summary>
public interface IMarchPresetService : Net.IService
{
    void List();
    /// <param name="guardianId">Of a kind; empty for an army without a guardian.</param>
    void Set(int presetId, IReadOnlyDictionary<UiTroopId, int> troops, string guardianId, string name, string hexColor);
    void Delete(int presetId);
    void Rename(int presetId, string name);
}
