namespace Client;

/// <summary>Asks something that whoever opened it wants to know. Each answer is given once.</summary>
public abstract class AnswerWnd : DecisionWnd
{
    private Action? actionConfirm, actionCancel;

    public Action? ActionConfirm { set => actionConfirm = value; }

    public Action? ActionCancle { set => actionCancel = value; }

    public override void UnInit()
    {
        (actionConfirm, actionCancel) = (null, null);
        base.UnInit();
    }

    protected abstract void Close();

    protected void Confirm()
    {
        OneShot.Run(ref actionConfirm);
        Close();
    }

    private void OnClickButtonCancle()
    {
        OneShot.Run(ref actionCancel);
        Close();
    }
}
