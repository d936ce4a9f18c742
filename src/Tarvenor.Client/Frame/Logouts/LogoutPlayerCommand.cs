using System.Collections;
using Tarvenor.Frame.Logins;
using Tarvenor.Model.Chats;
using Tarvenor.Model.Notifications;
using Tarvenor.Net.Push;
using Tarvenor.Services.Modules;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Debugging;

namespace Tarvenor.Frame.Logouts;

/// <summary>Ends the session and starts again from the first scene, as the program itself does. It mends every state that nothing else can mend.</summary>
public sealed class LogoutPlayerCommand : Command
{
    /// <summary>Root objects that belong to the program and not to a login.</summary>
    static readonly HashSet<string> s_kept = ["MainThreadQueue", "AssetLoader", "LowMemoryManager", "Root_BlackFill", ModularityService.ROOT_NAME];

    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public NotificationConnectionManager NotificationConnectionManager { get; set; }
    [Inject] public IChatConnectionManager ChatConnectionManager { get; set; }
    [Inject] public NotificationsManager NotificationsManager { get; set; }

    public override void Execute()
    {
        DebugComponent.ResetUIInputCounter();
        if (LoginModel.IsLoggedIn)
        {
            LoginModel.Reset();
            NotificationConnectionManager.DestroyStompConnection();
            ChatConnectionManager.CloseConnection(force: true);        // nothing would be left to wait for its farewell
            ChatConnectionManager.Reset();
            NotificationsManager.Reset();
        }
        MainThreadQueue.QueueOnMainThread(Wipe);
        ErrorTracking.Log("Logged out player");
    }

    /// <summary>Runs inside the main-thread queue, outside of whatever raised the signal. Answers of the old session are dropped meanwhile.</summary>
    internal static void Wipe()
    {
        var queue = MainThreadQueue.Instance!;
        queue.Pause(pause: true, blocked: true);
        var roots = new List<SceneObject>();
        Life.AllRoots(roots);
        foreach (var root in roots)
            if (!s_kept.Contains(root.Name)) Life.Destroy(root);
        queue.Clear();
        queue.StartCoroutine(ResumeMainThreadQueue(queue, Scenes.Load(GameConfig.SCENE_MAIN_UI, LoadMode.Single)));
    }

    static IEnumerator ResumeMainThreadQueue(MainThreadQueue queue, AsyncOperation load)
    {
        yield return load;
        queue.Pause(pause: false, blocked: false);
    }
}
