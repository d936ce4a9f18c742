namespace Tarvenor.Ui.Screens.QuickGuides;

/// <summary>The topics of the quick guide.</summary>
public enum QuickGuideTabType { Default, Map, Resources, Beasts, Shrines, Cities, Dungeons }
