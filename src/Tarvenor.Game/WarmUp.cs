using System.Runtime;
using Tarvenor.Frame.Application;
using Tarvenor.Gallery;
using Tarvenor.Injection;

namespace Tarvenor.Game;

/// <summary>Prepares code and data on other threads, so that no frame has to wait for it.</summary>
public static class WarmUp
{
    /// <summary>The runtime records the methods that a run uses, and compiles them in advance in the next one. Without write access, this is skipped.</summary>
    public static void FromLastRun(string dataFolder)
    {
        ProfileOptimization.SetProfileRoot(Path.GetFullPath(dataFolder));
        ProfileOptimization.StartProfile("start.profile");
    }

    /// <summary>The first HTTP request of a program takes 0.1 seconds on both sides, so a dummy request is sent before the login.</summary>
    public static async Task Http(string url)
    {
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        await ((Task)http.GetStringAsync(url)).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
    }

    /// <summary>Runs in parallel to the first scene, which examines the remaining classes on demand.</summary>
    public static Task Injection() => Task.Run(() =>
    {
        foreach (var assembly in GameAssemblies.Game) Binder.Warm(assembly);
    });

    /// <summary>Runs in the background, beginning with the city, during the delay before the switch to the city and afterwards.</summary>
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
