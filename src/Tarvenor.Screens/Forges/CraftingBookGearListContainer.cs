namespace Tarvenor.Ui.Screens.Forges;

/// <summary>Holds a list of plans, and sets its height in the layout.</summary>
public sealed class CraftingBookGearListContainer : Component
{
    [Authored] public CraftingBookGearList m_list;
    [Authored] public LayoutElement m_layout;

    public float Height
    {
        get => m_layout.PreferredHeight;
        set => m_layout.MinHeight = m_layout.PreferredHeight = value;
    }
}
