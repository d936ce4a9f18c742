using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Affairs;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Affairs")]
sealed class AffairsSample : WindowSample<AffairsScene>;
