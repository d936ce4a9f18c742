using Tarvenor.Model.Gear;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The listed plans of one tier.</summary>
public readonly record struct CraftingBookTierViewModel(UiTier m_tier, GuardianGearDefinitionData[] m_gear);
