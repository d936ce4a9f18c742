using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Chats;

/// <summary>Binds the data providers for chats.</summary>
public sealed class ChatProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IChatDataProvider, ChatDataProvider>();
}
