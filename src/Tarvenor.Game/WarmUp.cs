using Tarvenor.Engine;
using Tarvenor.Frame;
using Tarvenor.Injection;

namespace Tarvenor.Game;

/// What other threads do ahead, so that no frame has to.
public static class WarmUp
{
    /// The first scene waits for it.
    public static Task Injection() => Task.Run(() => Binder.Warm(typeof(MainContext).Assembly));

    /// Nobody waits for it: it is over before the player has looked round.
    public static Task Screens() => Precompiler.Start(
        typeof(MainContext).Assembly.GetTypes().Where(type => type.Namespace?.StartsWith("Tarvenor.Ui.", StringComparison.Ordinal) == true)
            .Concat(typeof(App).Assembly.GetTypes()));
}
