using System.Runtime;
using Tarvenor.Engine;
using Tarvenor.Frame.Application;
using Tarvenor.Gallery;
using Tarvenor.Injection;

namespace Tarvenor.Game;

/// What other threads do ahead, so that no frame has to.
public static class WarmUp
{
    /// The runtime notes which methods a run needs, and compiles them ahead in the next one. Where it cannot write, it does without.
    public static void FromLastRun(string dataFolder)
    {
        ProfileOptimization.SetProfileRoot(Path.GetFullPath(dataFolder));
        ProfileOptimization.StartProfile("start.profile");
    }

    /// The first request of a program takes a tenth of a second on both sides: let it not be the login.
    public static async Task Http(string url)
    {
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        await ((Task)http.GetStringAsync(url)).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
    }

    /// Runs ahead of the first scene, which examines by itself what is not done yet.
    public static Task Injection() => Task.Run(() =>
    {
        foreach (var assembly in GameAssemblies.Game) Binder.Warm(assembly);
    });

    /// Nobody waits for it. It begins in the second that the switch to the city waits, with the city itself, and goes on while the player looks round.
    public static async Task Screens()
    {
        var switching = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        App.Post(LookForSwitch);
        await switching.Task.ConfigureAwait(false);
        await Task.WhenAll(
            Precompiler.Start(ClientTypes("Tarvenor.CityScene").Concat(typeof(App).Assembly.GetTypes())),
            Precompiler.Start(ClientTypes("Tarvenor.Ui.Hud").Union(ClientTypes("Tarvenor.Ui.")).Concat(ClientTypes("Tarvenor.WorldMap"))))
            .ConfigureAwait(false);

        void LookForSwitch()
        {
            if (Context.Root?.Binder.Get<ApplicationModel>() is { InsideCity: true } or { NextSceneName.Length: > 0 }) switching.SetResult();
            else App.Post(LookForSwitch);
        }
    }

    static IEnumerable<Type> ClientTypes(string space) =>
        GameAssemblies.Game.SelectMany(assembly => assembly.GetTypes()).Where(type => type.Namespace?.StartsWith(space, StringComparison.Ordinal) == true);
}
