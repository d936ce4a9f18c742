using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Chats;

/// Binds the actions of the context menu for chat messages.
sealed class ChatMenuBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<OpenPlayerProfileAction>();
        binder.Single<CopyMessageAction>();
        binder.Single<ReportMessageAction>();
    }
}
