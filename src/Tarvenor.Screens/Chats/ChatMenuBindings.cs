using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>Binds the actions of the context menu for chat messages.</summary>
sealed class ChatMenuBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<OpenPlayerProfileAction>();
        binder.Single<CopyMessageAction>();
        binder.Single<ReportMessageAction>();
    }
}
