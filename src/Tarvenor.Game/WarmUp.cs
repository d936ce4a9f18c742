using Tarvenor.Engine;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Injection;

namespace Tarvenor.Game;

/// What other threads do ahead, so that no frame has to.
public static class WarmUp
{
    /// Runs ahead of the first scene, which examines by itself what is not done yet.
    public static Task Injection() => Task.Run(() => Binder.Warm(typeof(MainContext).Assembly));

    /// Nobody waits for it. It begins when the city stands, so that it takes no processor from the start, and runs while the player looks round.
    public static async Task Screens()
    {
        var arrived = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        App.Post(LookForCity);
        await arrived.Task.ConfigureAwait(false);
        var screens = typeof(MainContext).Assembly.GetTypes().Where(type => type.Namespace?.StartsWith("Tarvenor.Ui.", StringComparison.Ordinal) == true);
        await Precompiler.Start(screens.Concat(typeof(App).Assembly.GetTypes())).ConfigureAwait(false);

        void LookForCity()
        {
            if (Context.Root?.Binder.Get<ApplicationModel>().InsideCity == true) arrived.SetResult();
            else App.Post(LookForCity);
        }
    }
}
