namespace Tarvenor.Ui.Widgets.Menus;

/// <summary>The sections of the options dialog.</summary>
public enum OptionsSectionMode
{
    Account = 0,
    Options = 1,
    ContactUs = 2,
    Legal = 3,
    SocialMedia = 4,
}
