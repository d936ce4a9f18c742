using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Logins;

/// Interface bindings for the login screen.
public sealed class LoginUiBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<UiLogin, UiLoginMediator>();
}
