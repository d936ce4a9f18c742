using Tarvenor.Model.Gear;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The crafting book's plans for one slot.</summary>
/// <param name="m_gearTierContent">All tiers in ascending order, also those without plans.</param>
/// <param name="m_expandedTier">The tier whose plans are shown, or `None`.</param>
/// <param name="m_craftingProgressData">The running task, if it makes gear for this slot.</param>
public readonly record struct CraftingBookGearCollectionViewModel(
    CraftingBookTierViewModel[] m_gearTierContent, UiTier m_expandedTier, GuardianGearCraftingProgressData? m_craftingProgressData)
{
    public bool HasAvailableContent => HighestTierWithContent != UiTier.None;

    /// <summary>Returns `None` if no tier has a plan.</summary>
    public UiTier HighestTierWithContent
    {
        get
        {
            for (int i = m_gearTierContent.Length - 1; i >= 0; i--)
                if (m_gearTierContent[i].m_gear.Length > 0) return m_gearTierContent[i].m_tier;
            return UiTier.None;
        }
    }
}
