using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Chats;

/// Binds the data providers for chats.
public sealed class ChatProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IChatDataProvider, ChatDataProvider>();
}
