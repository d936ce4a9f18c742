using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Logins;

/// <summary>Interface bindings for the login screen.</summary>
public sealed class LoginUiBindings : IFeatureBindings
{
    public void MapViews(MediationBinder views) => views.Bind<UiLogin, UiLoginMediator>();
}
