namespace Tarvenor.Ui.Widgets.Menus;

/// The sections of the options dialog.
public enum OptionsSectionMode
{
    Account = 0,
    Options = 1,
    ContactUs = 2,
    Legal = 3,
    SocialMedia = 4,
}
