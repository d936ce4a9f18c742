using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>Tells whose profile is shown.</summary>
static class ProfileSelection
{
    /// <summary>Below 1 while the profile of a player who is known by name only has not arrived.</summary>
    public static int Resolve()
    {
        var selection = UiView.SelectionModel;
        if (selection.SelectedPlayerId < 1 && selection.SelectedPlayerProfileNickName is { Length: > 0 } name)
            selection.SelectedPlayerId = UiView.Data.PlayerProfileDataProvider.GetProfileIdForName(name);
        return selection.SelectedPlayerId;
    }
}
