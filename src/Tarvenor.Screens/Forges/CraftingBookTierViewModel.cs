using Tarvenor.Model.Gear;

namespace Tarvenor.Ui.Screens.Forges;

/// The listed plans of one tier.
public readonly record struct CraftingBookTierViewModel(UiTier m_tier, GuardianGearDefinitionData[] m_gear);
