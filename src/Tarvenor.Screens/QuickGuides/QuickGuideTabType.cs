namespace Tarvenor.Ui.Screens.QuickGuides;

/// The topics of the quick guide.
public enum QuickGuideTabType { Default, Map, Resources, Beasts, Shrines, Cities, Dungeons }
