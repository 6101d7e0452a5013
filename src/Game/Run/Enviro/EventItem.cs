namespace Tormalyn;

/// <summary>
/// An object on the road that starts a dialog and gives rewards when the hero touches it. Each hero finds it only once.
/// </summary>
public sealed class EventItem : Component
{
    const string sparkleEffect = "fxKeyItem";

    /// <summary>Id of the event that this object triggers. Must be set after the object has been spawned.</summary>
    public int eventId = -1;
    public bool triggered;
    public EventDef? eventDef;
    public SceneObject? fxKeyItem;

    protected override void OnStart()
    {
        if (eventId < 0) return;
        eventDef = Game.Data.events.eventData[eventId];
        if (!eventDef.hasItemSprite || Find("spriteItem") is not { } sprite) return;
        fxKeyItem = Game.GetEffect(sparkleEffect, sprite.Transform.Position, Quaternion.Identity);
    }

    protected override void OnFrame()
    {
        if (!fxKeyItem.Exists()) return;
        bool isOnScreen = TYUtils.StayOnGround(fxKeyItem.Transform);
        if (!isOnScreen) Kill();
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag == "Death") Kill();
        if (other.Tag != "Player") return;
        if (triggered || eventId == -1 || eventDef is null || Game.PlayerM.HasEventTriggered(eventId)) return;

        // If the player has quit the run, the hero may still slide over the item. He can find it in his next run.
        if (Game.PlayerM.quitLast) return;

        triggered = true;
        if (eventDef.dialogId < 0)
        {
            Callback();
            return;
        }
        var dialog = Game.Data.dialog.dialogData[eventDef.dialogId];
        Game.PopupM.CreateCharDialog(dialog, Callback, ignoreDialogOption: true);
    }

    public void Kill()
    {
        if (fxKeyItem.Exists()) Game.EffectDead(fxKeyItem, sparkleEffect);
        fxKeyItem = null;
        Game.DelayedDestroy(Object);
    }

    /// <summary>
    /// Gives the hero the rewards of the event. Called when its dialog is closed, or at once if there is no dialog.
    /// </summary>
    void Callback()
    {
        foreach (var reward in eventDef!.eventContents)
        {
            if (GiveReward(reward) is { } sound) Game.SoundM.Play2DSound(sound);
            Game.PlayerM.TriggeredEvent(eventId);
        }
        if (eventDef.hasItemSprite) Find("spriteItem")?.SetActive(false);
    }

    /// <summary>Gives a reward and returns the sound for it.</summary>
    static E.SoundList? GiveReward(EventContents reward)
    {
        switch (reward.eventContent)
        {
            case E.EventContents.Gold:
                Game.PlayerM.ModifyGold(reward.quantity);
                return E.SoundList.PlayerPickUpPouch;
            case E.EventContents.XP:
                Game.PlayerM.ModifyXP(reward.quantity);
                return E.SoundList.PlayerPickUpXP;
            case E.EventContents.Gear:
                if (Game.GearM.GetGearByID(reward.id) is { } gear) Game.GearM.BoughtGear(gear, deductGold: false);
                return E.SoundList.PlayerPickUpChest;
            case E.EventContents.Spell:
                var spell = Game.SpellM.GetSpellById(reward.id);
                if (spell is not null) Game.SpellM.AcquiredSpell(spell, deductGold: false);
                return E.SoundList.PlayerPickUpChest;
            case E.EventContents.Item:
                // The hero gets all items, even if he can't carry more, because he finds them only once.
                if (Game.UseItemM.GetItemById(reward.id) is { } item)
                {
                    Game.UseItemM.BoughtItem(item, deductGold: false, reward.quantity, ignoreLimit: true);
                }
                return E.SoundList.PlayerPickUpChest;
            case E.EventContents.KeyItem:
                Game.KeyItemM.AddKeyItemLevel(reward.id, removeCurrency: false);
                Game.Player.AnimCheer();
                return E.SoundList.PlayerPickUpChest;
            default:
                return null;
        }
    }
}
