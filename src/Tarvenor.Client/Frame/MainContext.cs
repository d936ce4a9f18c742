using Tarvenor.Frame.Application;
using Tarvenor.Services.Sounds;
using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework;

namespace Tarvenor.Frame;

/// The root context of the program: the game's features, and what belongs to this application.
public sealed class MainContext : BaseMainContext
{
    public MainContext(View rootView) : base(rootView)
    {
        Add<ApplicationBindings>();
        Add<UiBindings>();
        Add<TutorialBindings>();
        Add<AudioBindings>();
    }
}
