using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.MarchSetups;

namespace Tarvenor.Model.MarchPresets;

/// <summary>The armies that the player has saved, by the number of their slot. Slots above 100 come from the VIP level.</summary>
public sealed class MarchPresetModel : TvModel
{
    readonly ProtobufDictionary<int, Shr.MarchPreset> m_presets;
    readonly Dictionary<int, ArmySetupData> m_setups = [];
    long m_lastUpdate;

    public MarchPresetModel() => m_presets = new(this, 4);

    [Inject] public MarchPresetModelChangedSignal ModelChangedSignal { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    /// <summary>False until the list has arrived.</summary>
    public bool Initialized { get; private set; }

    public bool IsSet(int presetId) => m_presets.ContainsKey(presetId);
    public Shr.MarchPreset? GetPreset(int presetId) => m_presets.GetValueOrNull(presetId);
    /// <summary>The model's own setup, to be read only.</summary>
    public ArmySetupData? GetPresetArmySetup(int presetId) => m_setups.GetValueOrDefault(presetId);
    /// <summary>In server seconds.</summary>
    public long GetLastUpdateTimeStamp() => m_lastUpdate;

    public void Update(Shr.MarchPresetList list)
    {
        m_presets.Clear();
        m_setups.Clear();
        Records.ApplyBackwards(this, list.marchPreset, Store);
        Initialized = true;
        ReportChange();
    }

    /// <summary>Lets screens request the list again, because an answer that changed it may have been lost.</summary>
    public void Invalidate() => Initialized = false;

    public void Set(Shr.MarchPreset preset)
    {
        Store(preset);
        ReportChange();
    }

    public void Delete(int presetId)
    {
        m_setups.Remove(presetId);
        if (m_presets.Remove(presetId)) ReportChange();
    }

    void Store(Shr.MarchPreset preset)
    {
        m_presets[preset.presetIndex] = preset;
        if (m_setups.TryGetValue(preset.presetIndex, out var setup)) setup.Initialize(preset);
        else m_setups.Add(preset.presetIndex, new(preset));
    }

    void ReportChange()
    {
        m_lastUpdate = ServerTimeModel.CurrentTime;
        ModelChangedSignal.Dispatch();
    }
}
