using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Preferences;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Options")]
sealed class OptionsSample : WindowSample<OptionsScene>;
