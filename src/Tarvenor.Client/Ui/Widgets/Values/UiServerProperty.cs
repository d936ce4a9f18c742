using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Values;

/// A view of one value of the game, and what that value is about. Setting a key refreshes nothing: who sets several asks once.
public abstract class UiServerProperty : UiServerDrivenView
{
    [Authored] public UiResourceType m_optionalResourceType;
    [Authored] public UiBuildingType m_optionalBuildingType;
    [Authored] public int m_optionalBuildingSlotId;
    [Authored] public int m_optionalBuildingLevel;
    [Authored] public UiTroopId m_optionalTroopType;
    /// Stand before and behind the text.
    [Authored] public string m_optionalValuePrefix = "", m_optionalValueSuffix = "";

    public virtual UiResourceType OptionalResourceType { get => m_optionalResourceType; set => m_optionalResourceType = value; }
    public virtual UiBuildingType OptionalBuildingType { get => m_optionalBuildingType; set => m_optionalBuildingType = value; }
    public virtual int OptionalBuildingSlotId { get => m_optionalBuildingSlotId; set => m_optionalBuildingSlotId = value; }
    public virtual int OptionalBuildingLevel { get => m_optionalBuildingLevel; set => m_optionalBuildingLevel = value; }

    /// Refreshes by itself.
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
