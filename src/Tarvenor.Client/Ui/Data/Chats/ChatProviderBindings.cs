using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Chats;

/// Binds the data providers for chats.
public sealed class ChatProviderBindings : IFeatureBindings
{
    // STAND-IN(chat): providers bound with `None` give empty answers.
    public void MapServices(Binder binder) => binder.None<IChatDataProvider>();
}
