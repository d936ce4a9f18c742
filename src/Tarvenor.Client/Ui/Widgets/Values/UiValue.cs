using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows a value of the game, chosen by its data type, and keeps it up to date.</summary>
public sealed partial class UiValue : UiTextValue
{
    [Authored] public DataType m_dataType;
    /// <summary>The sign of percentages; `None` leaves it to the data type.</summary>
    [Authored] public UiTextTools.UiValueForcePrefixType m_forcedValuePrefix;
    /// <summary>Marks values of troops that the city guardian raises.</summary>
    [Authored] public UiStyleSelector? m_optionalStyleSelector;

    UiResourceType m_requiredResourceType;
    int m_requiredResourceAmount;
    long? m_numberValue;

    /// <summary>A widget without a data type hides itself, unless this is on.</summary>
    public bool PreventHiddenTextField { get; set; }
    public bool PreventUpdate { get; set; }

    /// <summary>The last amount must not be compared with that of another resource.</summary>
    public override UiResourceType OptionalResourceType
    {
        get => base.OptionalResourceType;
        set
        {
            if (value != base.OptionalResourceType) m_numberValue = null;
            base.OptionalResourceType = value;
        }
    }

    public void Set(DataType dataType, UiResourceType resource, UiBuildingType building)
    {
        m_dataType = dataType;
        OptionalResourceType = resource;
        OptionalBuildingType = building;
        NotifyDirty();
    }

    public void Set(UiResourceType resource)
    {
        OptionalResourceType = resource;
        NotifyDirty();
    }

    public void Set(UiBuildingType building)
    {
        OptionalBuildingType = building;
        NotifyDirty();
    }

    public void Set(DataType dataType, int slotId)
    {
        (m_dataType, OptionalBuildingSlotId) = (dataType, slotId);
        NotifyDirty();
    }

    public void SetTroopType(UiTroopId id)
    {
        m_optionalTroopType = id;
        NotifyDirty();
    }

    public override void NotifyDirty(bool delayedUpdate = true)
    {
        SceneObject.SetActive(PreventHiddenTextField || m_dataType != DataType.Invalid);
        UpdateEventTypes();
        base.NotifyDirty(delayedUpdate);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (!PreventUpdate) OnUpdateView();
    }

    public override void Disable()
    {
        bool wasEnabled = Enabled;
        base.Disable();
        if (wasEnabled) SetRequiredResource(m_requiredResourceType, 0);
    }

    protected override void OnWake()
    {
        base.OnWake();
        UpdateEventTypes();
    }

    /// <summary>Shows its value in the same frame.</summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        NotifyDirty(delayedUpdate: false);
    }

    protected override void OnDisabled()
    {
        if (m_requiredResourceType != UiResourceType.Invalid && m_requiredResourceAmount > 0) Data.StateModel.SetRequiredResource(m_requiredResourceType, 0);
        base.OnDisabled();
    }

    void UpdateEventTypes() => UpdateEventType(EventTypes(m_dataType));

    void OnUpdateView()
    {
        if (!Enabled || !PostConstructCompleted || Data == null) return;
        m_boostSource.Result = UiModifierSource.Invalid;
        if (m_dataType != DataType.TotalResourceAmount) m_numberValue = null;
        if (Read() is { } text) SetText(text);
        if (m_dataType is not (DataType.BuildingCreationCost or DataType.TroopCost)) SetRequiredResource(OptionalResourceType, 0);
        UpdateBoostedState();
    }

    /// <summary>For values whose provider does not report the boost source.</summary>
    string BoostedBy(UiModifierTarget target, string text)
    {
        if (IsBoostable) m_boostSource.Result = Data.ModifierDataProvider.GetActiveModifierBoostSource(target);
        return text;
    }

    /// <summary>Reports the cost to the UI state model, so that other widgets can show whether the player can afford it.</summary>
    void SetRequiredResource(UiResourceType resource, int cost)
    {
        if (resource != m_requiredResourceType && m_requiredResourceType != UiResourceType.Invalid)
            Data.StateModel.SetRequiredResource(m_requiredResourceType, 0);
        (m_requiredResourceType, m_requiredResourceAmount) = (resource, cost);
        if (cost > 0) Data.StateModel.SetRequiredResource(resource, cost);
    }
}
