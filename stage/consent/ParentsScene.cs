/*
 * Builds a scene in which the age gate, settings, rating prompts and small menus stand side by
 * side, so that they can be tried without playing up to them. Objects puts them together with a
 * Switchboard, whose window acts on them through the scene's lookups whenever a button is pressed.
 * GrownUp supplies the global variables and also serves other scenes that lack them.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Consent;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Consent;

/// <summary>All pages for parents and both menus, with a developer's window that opens them and steps through their languages.</summary>
sealed class ParentsScene : Scene
{
    public static SceneObject GrownUp() => new(GlobalVariables.ObjectName) { Components = { new GlobalVariables { ageVerifYear = AgeKeys.NotAsked } } };

    public override IEnumerable<SceneObject> Objects()
    {
        SceneObject[] prompts = [RatingPage.Make(), StarsPage.Make(0.88f, 0.5f)];
        // Both prompts are put into test mode here, before the scene receives them.
        foreach (var prompt in prompts.Select(static item => item.Get<RatingPrompt>())) (prompt.test, prompt.debugOn) = (true, true);
        return
        [
            new("Camera") { Components = { new Camera() } },
            GrownUp(), AgeGate.Years(), AgeGate.Dialog(), SettingsPage.Make(0.12f, 0.5f), .. prompts,
            quitMenu.Make(), socialNetworks.Make(), socialNetworksIcon.Make(),
            new("Switchboard") { Components = { new Switchboard() } },
        ];
    }

    sealed class Switchboard : Component
    {
        const float Width = 220, Height = 36;

        Area place = new(8, 8, 0, 0);

        protected override void DrawGui()
        {
            // The returned area is stored and handed back at the next drawing, so the window keeps
            // its place between frames.
            place = Gui.BeginWindow(0, place, "Pages");
            if (Gui.Button("Age gate", Width, Height)) Scenes.GetAny(AgeGate.YearPage).Active ^= true;
            if (Gui.Button("Rating", Width, Height)) Scenes.Get<RateItAutomatic>().activateRating();
            if (Gui.Button("Rating soon", Width, Height)) PlaceDueRating();
            if (Gui.Button("Quit menu", Width, Height)) Scenes.Find<quitMenu>()?.Open();
            if (Gui.Button("Network's app", Width, Height)) Scenes.Find<socialNetworksIcon>()?.OpenFacebookPage();
            // Each translated page steps on from its own current language, so pages that start in
            // different languages stay different.
            if (Gui.Button("Next language", Width, Height))
                foreach (var page in Scenes.All<Translated>()) page.setLanguage();
            if (Gui.Button("Forget ratings", Width, Height))
            {
                Scenes.Get<RateItAutomatic>().resetPlayerprefs();
                Run.Prefs.Delete(RatingKeys.NoMoreThisSession);
            }
            Gui.EndWindow();
        }

        /// <summary>As at a start at which it is due.</summary>
        static void PlaceDueRating()
        {
            // The old page has to go at once: with two in the scene, the lookups of
            // RateItAutomatic in the other buttons could meet the wrong one.
            Scenes.Get<RateItAutomatic>().Object.RemoveNow();
            var page = RatingPage.Make();
            // These values are set before Place, so the prompt already has them when it starts in
            // the scene; the negative wait makes it due immediately.
            var prompt = page.Get<RateItAutomatic>();
            (prompt.testResetPlayerprefs, prompt.waitMinutes, prompt.instantStartActive) = (true, -1, true);
            Scenes.Place(page);
        }
    }
}
