using Microsoft.Xna.Framework;
using Myra;

namespace Tarvenor.Benchmarks;

/// <summary>Measures as soon as there is a graphics device, and then quits.</summary>
sealed class MyraWindow : Game
{
    readonly string[] _args;

    public MyraWindow(string[] args)
    {
        _args = args;
        _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = 64, PreferredBackBufferHeight = 64, SynchronizeWithVerticalRetrace = false };
    }

    protected override void LoadContent()
    {
        MyraEnvironment.Game = this;
        Measure.Run(new MyraUi(), _args);
        Exit();
    }
}
