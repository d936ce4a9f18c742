/*
 * Runs the program on a virtual screen and feeds it SDL events as if a player were there. App.Run
 * builds the scene, whose Player starts a coroutine that pushes one action after another and waits
 * in between for the frames that handle them. Reactions go into a static list, from the events of
 * the program and from OnFrame. The last action asks the program to quit, which lets App.Run
 * return and the test compare the list.
 */
using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine.Tests.Backend;

/// <summary>Tests the complete program in a real window.</summary>
public sealed class WindowTests
{
    /// <summary>
    /// Static, because the scene creates the Player and the test has no reference to it.
    /// </summary>
    static readonly List<string> s_seen = [];

    [Fact]
    public void Clicks_keys_sizes_and_the_end_reach_the_game()
    {
        // Has to exist before App.Run opens the window, as it sets the display that SDL connects
        // to.
        using var screen = new VirtualScreen(1280, 720);
        s_seen.Clear();
        string folder = Directory.CreateTempSubdirectory("tarvenor-window-").FullName;
        int code = App.Run(new() { FirstScene = "window test", Title = "Test", Assemblies = [GetType().Assembly], DataFolder = folder, Size = (640, 480) });
        Directory.Delete(folder, recursive: true);

        Assert.Equal(0, code);
        // The order counts as well. SDL measures y from the top and the game from the bottom, so a
        // click at 100 in a height of 480 arrives at 380.
        Assert.Equal(["640x480", "Began <100, 380>", "Ended <100, 380>", "Q", "Zażółć", "800x600", "red", "clipboard ż", "quitting"], s_seen);
    }

    /// <summary>Performs a sequence of actions like a player, and records the game's reactions.</summary>
    sealed class Player : Component
    {
        protected override void OnWake()
        {
            s_seen.Add($"{Screen.Width}x{Screen.Height}");
            Screen.Resized += () => s_seen.Add($"{Screen.Width}x{Screen.Height}");
            App.Quitting += () => s_seen.Add("quitting");
            StartCoroutine(Play());
        }

        protected override void OnFrame()
        {
            if (Input.TouchCount > 0 && Input.GetTouch(0) is { Phase: TouchPhase.Began or TouchPhase.Ended } touch)
                s_seen.Add($"{touch.Phase} {touch.Position}");
            if (Input.KeyDown(Key.Q)) s_seen.Add("Q");
            if (Input.Typed != "") s_seen.Add(Input.Typed);
        }

        static unsafe System.Collections.IEnumerator Play()
        {
            yield return null;
            // Press and release are pushed in the same frame, yet the game must see Began and
            // Ended as separate phases; the wait leaves time for both.
            Push(new() { button = new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = 1, down = true, x = 100, y = 100 } });
            Push(new() { button = new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, button = 1, x = 100, y = 100 } });
            yield return new WaitSeconds(0.1f);
            // a French keyboard, on which A has another position
            Push(new()
            {
                key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, down = true, scancode = SDL_Scancode.SDL_SCANCODE_A, key = SDL_Keycode.SDLK_Q },
            });
            yield return null;
            PushText("Zażółć"u8);
            yield return null;
            SetSize(800, 600);
            // The window system carries out a new size with a delay, so one frame may not be
            // enough.
            yield return new WaitSeconds(0.3f);
            Host.Gpu.DrawInto(null);
            Host.Gpu.Clear(new(1, 0, 0));
            var picture = Host.TakePicture();
            // Four bytes per pixel at the new size; the length shows that the drawing area has
            // grown with the window.
            s_seen.Add(picture.Bytes is [255, 0, 0, ..] && picture.Bytes.Length == 800 * 600 * 4 ? "red" : "other");
            Device.CopyText("clipboard ż");
            s_seen.Add(Device.ReadText());
            Push(new() { type = (uint)SDL_EventType.SDL_EVENT_QUIT });
        }

        /// <summary>
        /// SDL copies the event into its queue, so the address of the parameter is needed only
        /// during the call.
        /// </summary>
        static unsafe void Push(SDL_Event e) => SDL_PushEvent(&e);

        static unsafe void PushText(ReadOnlySpan<byte> text)
        {
            // the event queue stores the pointer, so the memory must not be freed
            byte* kept = (byte*)System.Runtime.InteropServices.NativeMemory.AllocZeroed((nuint)text.Length + 1);
            // The extra zeroed byte stays behind the text as its end, since SDL passes on a C
            // string.
            text.CopyTo(new(kept, text.Length));
            Push(new() { text = new() { type = SDL_EventType.SDL_EVENT_TEXT_INPUT, text = kept } });
        }

        static unsafe void SetSize(int width, int height)
        {
            int count;
            SDL_Window** windows = SDL_GetWindows(&count);
            SDL_SetWindowSize(windows[0], width, height);
        }
    }

    /// <summary>
    /// The name has to match FirstScene, by which App.Run finds this scene.
    /// </summary>
    [SceneBuilder("window test")]
    sealed class WindowScene : ISceneBuilder
    {
        public IEnumerable<float> Build(SceneBuild b)
        {
            b.Object("Player").Add<Player>();
            yield break;
        }
    }
}
