using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Base class for views of one game value, with the keys that identify it. Setting a key does not refresh the view;
/// call `NotifyDirty` after setting all.</summary>
public abstract class UiServerProperty : UiServerDrivenView
{
    [Authored] public UiResourceType m_optionalResourceType;
    [Authored] public UiBuildingType m_optionalBuildingType;
    [Authored] public int m_optionalBuildingSlotId;
    [Authored] public int m_optionalBuildingLevel;
    [Authored] public UiTroopId m_optionalTroopType;
    /// <summary>Texts before and after the value.</summary>
    [Authored] public string m_optionalValuePrefix = "", m_optionalValueSuffix = "";

    public virtual UiResourceType OptionalResourceType { get => m_optionalResourceType; set => m_optionalResourceType = value; }
    public virtual UiBuildingType OptionalBuildingType { get => m_optionalBuildingType; set => m_optionalBuildingType = value; }
    public virtual int OptionalBuildingSlotId { get => m_optionalBuildingSlotId; set => m_optionalBuildingSlotId = value; }
    public virtual int OptionalBuildingLevel { get => m_optionalBuildingLevel; set => m_optionalBuildingLevel = value; }

    /// <summary>Refreshes the view when it changes.</summary>
    public UiTroopId OptionalTroopType
    {
        get => m_optionalTroopType;
        set
        {
            if (value == m_optionalTroopType) return;
            m_optionalTroopType = value;
            NotifyDirty();
        }
    }
}
