using Tarvenor.Frame;

namespace Tarvenor.Ui.Screens.Chats;

/// Binds what can be done with a line of the chat.
sealed class ChatMenuBindings : IFeatureBindings
{
    public void MapModels(Binder binder)
    {
        binder.Single<OpenPlayerProfileAction>();
        binder.Single<CopyMessageAction>();
        binder.Single<ReportMessageAction>();
    }
}
